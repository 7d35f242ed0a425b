import { Hono } from 'hono';

import type { Env } from '../context';
import { accountAuthorisation } from './accountAuthorisation';
import { accounts } from './accounts';
import { application } from './application';
import { businessSecrets } from './businessSecrets';
import { client } from './client';
import { contact } from './contact';
import { content } from './content';
import { devices } from './devices';
import { featureFlags } from './featureFlags';
import { numberAuthorisation } from './numberAuthorisation';
import { passwordReset } from './passwordReset';
import { payments } from './payments';
import { registration } from './registration';
import { regulations } from './regulations';
import { subscription } from './subscription';
import { usage } from './usage';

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
].reduce((all, route) => all.route('/', route), new Hono<Env>());
