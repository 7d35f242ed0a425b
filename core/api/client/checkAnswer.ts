import { maskAddress, maskAnswer, maskHeaders } from './maskSecrets';
import type { ApiEndpointFunction, ApiRequest } from './types';
import { withoutNulls } from './withoutNulls';

const line = '-'.repeat(38);

function logAnswer(response: Response, body: unknown) {
  const headers = maskHeaders(Object.fromEntries(response.headers.entries()));
  console.info(line);
  console.info(
    `Response: ${maskAddress(response.url)} (status: ${response.status})\nHeaders:`,
    headers,
    `\nBody:\n${JSON.stringify(maskAnswer(body), null, 2)}`,
  );
  console.info(line);
}

async function readRefusal(response: Response): Promise<unknown> {
  const text = await response.text();
  try {
    return withoutNulls(JSON.parse(text));
  } catch (error) {
    console.info('Request error: ', error);
    return text;
  }
}

/** An empty answer reads as an object without fields, and not as one that cannot be read. */
async function readAnswer(response: Response): Promise<unknown> {
  const isEmpty = response.status === 204 || response.headers.get('content-length') === '0';
  const answer: unknown = isEmpty ? await response.text() : await response.json();
  return isEmpty ? {} : (withoutNulls(answer) ?? {});
}

/** Turns the operator's response into its body, or into a rejection that carries the body. */
export const wrapForDecoration =
  <TAnswer, TVariables = null>(endpoint: ApiEndpointFunction<TVariables>): ApiRequest<TAnswer, TVariables> =>
  async (context, variables, headers) => {
    const response = await endpoint(context, variables, headers);
    if (!response.ok) {
      const refusal = await readRefusal(response);
      logAnswer(response, refusal);
      throw refusal;
    }
    try {
      const answer = await readAnswer(response);
      logAnswer(response, response.status === 204 ? '(no-content)' : answer);
      return answer as TAnswer;
    } catch (error) {
      // What cannot be read cannot be masked either.
      logAnswer(response, '(unreadable)');
      throw error;
    }
  };
