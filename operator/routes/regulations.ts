/*
 * Records two acceptances of a customer, the statutes and the cross-domain consents, each as a
 * flag that the GET route reads and the POST route sets. Once given, consents are no longer
 * listed, whereas accepted statutes disappear only from a query for not_accepted. The registration
 * routes use statuteLinks as well.
 */
import { Hono, type Context } from 'hono';

import { empty, filled, onTheWayIn, pageUrl, readJson, records, type Env } from '../context';
import { consents, statutes, statutesVersion } from '../data/documents';
import { refuse } from '../refuse';

export const statuteLinks = (c: Context) =>
  Object.entries(statutes).map(([page, name]) => ({ name, url: pageUrl(c, `documents/${page}`) }));

/** What a customer accepts after signing in. */
export const regulations = new Hono<Env>()
  .get('/v1/sso/statues', onTheWayIn, (c) => {
    const accepted = c.var.session.customer.hasAcceptedStatutes;
    const documents = c.req.query('state') === 'not_accepted' && accepted ? [] : statuteLinks(c);
    return c.json({ documents, version: statutesVersion });
  })
  .post('/v1/sso/statues', onTheWayIn, async (c) => {
    // Accepting any version but the current one is refused, so the flag is not set for a text that
    // has since been replaced.
    if (filled((await readJson(c))['version']) !== statutesVersion) refuse(400, 'invalid_version');
    c.var.session.customer.hasAcceptedStatutes = true;
    return empty(c);
  })
  .get('/v1/sso/cross-domain-login/consents', onTheWayIn, (c) =>
    c.json({ consents: c.var.session.customer.hasAcceptedConsents ? [] : consents.crossDomain }),
  )
  .post('/v1/sso/cross-domain-login/consents', onTheWayIn, async (c) => {
    const selected = records((await readJson(c))['consentDecisions']).map(({ id }) => id);
    // Only required consents can block the request; optional ones may be missing from the
    // decisions.
    if (consents.crossDomain.some(({ id, required }) => required && !selected.includes(id)))
      refuse(400, 'missing_required_consent');
    c.var.session.customer.hasAcceptedConsents = true;
    return empty(c);
  });
