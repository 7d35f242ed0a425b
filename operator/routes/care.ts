/*
 * Serves lookup data and forms: shops, address completion, contact options, the request to be
 * called about an offer, and the refund form of a number. Most answers are built from constants
 * and the lists in data/places. The two contact/lead routes belong together, because the consents
 * offered by the first are what the second checks against. Nothing here changes the world.
 */
import { Hono } from 'hono';

import { empty, filled, pageUrl, readJson, records, signedIn, type Env } from '../context';
import { cityNames, postalCodes, salesPoints, streets } from '../data/places';
import { ownNumber } from '../ownership';
import { refuse } from '../refuse';

/**
 * The POST route compares decisions with this object's id, so a new id here changes the form and
 * the check together.
 */
const offerConsent = {
  id: 'lead_contact',
  title: 'Kontakt w sprawie oferty',
  content: 'Zgadzam się na kontakt telefoniczny w sprawie oferty.',
  required: true,
};

/**
 * Offered with the form but not demanded when it is sent.
 */
const newsConsent = {
  id: 'lead_marketing',
  title: 'Informacje o nowościach',
  content: 'Zgadzam się na otrzymywanie informacji o nowych ofertach.',
  required: false,
};

/**
 * Case is ignored, so 'wa' finds 'Warszawa'. An absent or empty query gives an empty list; without
 * the test for '' the whole list would come back, because each string starts with the empty
 * string.
 */
const beginning = (names: string[], typed = '') =>
  names.filter((name) => typed !== '' && name.toLowerCase().startsWith(typed.toLowerCase()));

/** Shops, addresses, offers and refunds. */
export const care = new Hono<Env>()
  .get('/v1/tarvik/sales-points', signedIn, (c) => c.json({ salesPoints }))
  .get('/v1/address/city/autocomplete', signedIn, (c) =>
    c.json({ cities: beginning(cityNames, c.req.query('city')) }),
  )
  .get('/v1/address/street/autocomplete', signedIn, (c) =>
    c.json({ streets: beginning(streets, c.req.query('street')) }),
  )
  .get('/v1/address/postal-code/autocomplete', signedIn, (c) =>
    c.json({ postCodes: beginning(postalCodes, c.req.query('postal-code')) }),
  )
  .get('/v1/contact/available-forms', signedIn, (c) =>
    c.json({ options: ['call', 'lead', 'offer', 'chat'].map((id) => ({ id })) }),
  )
  .get('/v1/contact/lead', signedIn, (c) =>
    c.json({
      type: 'SALES',
      consents: [offerConsent, newsConsent],
      documents: [{ name: 'Polityka prywatności', url: pageUrl(c, 'documents/prywatnosc') }],
      formDescription: 'Zostaw numer, a zadzwonimy z ofertą.',
      successSubmitDescription: 'Zadzwonimy w ciągu jednego dnia roboczego.',
    }),
  )
  .post('/v1/contact/lead', signedIn, async (c) => {
    const { contactMsisdn, consentDecisions } = await readJson(c);
    // Exactly eleven digits starting with 48 pass: '48123456789' does, while '+48123456789' and
    // '123456789' are refused.
    if (!/^48\d{9}$/.test(filled(contactMsisdn))) refuse(400, 'invalid_msisdn');
    if (!records(consentDecisions).some(({ id }) => id === offerConsent.id))
      refuse(400, 'missing_required_consent');
    return empty(c);
  })
  .get('/v1/subscription/:number/refund/available-forms', signedIn, (c) => {
    // Any account type other than 'Postpaid' counts as prepaid here; the choice affects just the
    // title below.
    const isPrepaid = ownNumber(c, c.req.param('number')).account.type !== 'Postpaid';
    return c.json({
      title: isPrepaid ? 'Wolne środki na koncie' : 'Nadpłata na koncie',
      content: 'Środki, które masz na koncie, możesz odzyskać.',
      optionsTitle: 'Co możesz zrobić',
      options: [
        {
          order: 1,
          title: 'Złóż wniosek o zwrot',
          content: `Przeczytaj <a href="${pageUrl(c, 'documents/regulamin')}">zasady zwrotu</a> i wypełnij formularz.`,
        },
      ],
    });
  });
