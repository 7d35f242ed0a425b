/* eslint-disable @typescript-eslint/no-unsafe-assignment, @typescript-eslint/no-unsafe-member-access, @typescript-eslint/no-unsafe-return --
   answers have no type in tests */
import { constants, publicEncrypt } from 'node:crypto';

import { app } from '../app';

interface Options {
  method?: string;
  body?: unknown;
  form?: Record<string, string>;
  token?: string;
}

export const now = () => `${new Date().toISOString().slice(0, 19)}-0000`;

/** What the app would send, from a journey's world of its own. */
export function clientOf(world: string) {
  const ask = async (path: string, { method, body, form, token }: Options = {}) => {
    const answer = await app.request(path, {
      method: method ?? (body === undefined && !form ? 'GET' : 'POST'),
      headers: {
        cookie: `world=${world}`,
        authorization: token ? `Bearer ${token}` : `Basic ${btoa('id:secret')}`,
        ...(form && { 'content-type': 'application/x-www-form-urlencoded', origin: 'http://localhost' }),
      },
      body: form
        ? new URLSearchParams(form).toString()
        : typeof body === 'string'
          ? body
          : JSON.stringify(body),
    });
    const content = await answer.text();
    const isJson = answer.headers.get('content-type')?.includes('json');
    return { status: answer.status, headers: answer.headers, body: isJson ? JSON.parse(content) : content };
  };

  const encrypt = async (secret: string, time = now()) => {
    const { key } = (await ask('/oauth/v1/login/key')).body;
    const message = Buffer.from(Buffer.from(secret + time).toString('base64'));
    const padding = constants.RSA_PKCS1_OAEP_PADDING;
    return publicEncrypt({ key, padding, oaepHash: 'sha256' }, message).toString('base64');
  };

  const signIn = async (username: string, password: string, more: Record<string, string> = {}) => {
    const time = now();
    const form = {
      username,
      password: await encrypt(password, time),
      grant_type: 'sso',
      login_datetime: time,
      device_id: 'device-1',
      company_id: 'MRN',
      ...more,
    };
    return ask('/oauth/v1/token', { form });
  };

  return {
    ask,
    encrypt,
    signIn,
    token: async (username: string, password: string): Promise<string> =>
      (await signIn(username, password)).body.access_token,
    lastCode: async (): Promise<string> => (await ask('/operator/codes')).body[0].code,
  };
}

export const codeOf = ({ status, body }: { status: number; body: { errors?: { code: string }[] } }) =>
  `${status} ${body.errors?.[0]?.code ?? ''}`;
