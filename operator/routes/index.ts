/*
 * Joins the route groups of this folder into one Hono app, exported as api. The groups are mounted
 * one after another on a single app, so they share its Env type and one address space. A new group
 * takes effect once it is imported and added to the list.
 */
import { Hono } from 'hono';

import type { Env } from '../context';
import { accountAuthorisation } from './accountAuthorisation';
import { accounts } from './accounts';
import { application } from './application';
import { businessSecrets } from './businessSecrets';
import { cards } from './cards';
import { care } from './care';
import { client } from './client';
import { consents } from './consents';
import { contact } from './contact';
import { content } from './content';
import { devices } from './devices';
import { documents } from './documents';
import { eSim } from './eSim';
import { featureFlags } from './featureFlags';
import { invoices } from './invoices';
import { limits } from './limits';
import { numberAuthorisation } from './numberAuthorisation';
import { passwordReset } from './passwordReset';
import { payments } from './payments';
import { payTv } from './payTv';
import { products } from './products';
import { registration } from './registration';
import { regulations } from './regulations';
import { sharing } from './sharing';
import { subscription } from './subscription';
import { tariffs } from './tariffs';
import { topUps } from './topUps';
import { usage } from './usage';

/**
 * Mounting at '/' leaves paths as the groups write them. Hono tries handlers in the order they
 * were added, so if two groups match the same path and method, the earlier one in the list answers
 * first. Routes are copied when route is called, so each group must be complete by then.
 */
export const api = [
  application,
  featureFlags,
  client,
  regulations,
  devices,
  registration,
  passwordReset,
  businessSecrets,
  numberAuthorisation,
  accountAuthorisation,
  accounts,
  usage,
  subscription,
  payments,
  content,
  contact,
  documents,
  cards,
  invoices,
  consents,
  products,
  tariffs,
  limits,
  topUps,
  sharing,
  eSim,
  payTv,
  care,
].reduce((all, route) => all.route('/', route), new Hono<Env>());
