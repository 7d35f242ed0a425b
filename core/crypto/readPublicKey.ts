interface Element {
  tag: number;
  content: Uint8Array;
}

const INTEGER = 0x02;
const BIT_STRING = 0x03;
const SEQUENCE = 0x30;

function fail(): never {
  throw new Error('Not an RSA public key in PEM form');
}

/** The elements of a DER text, one after the other. */
function readElements(bytes: Uint8Array): Element[] {
  const elements: Element[] = [];
  let at = 0;
  while (at < bytes.length) {
    const tag = bytes[at++]!;
    let length = bytes[at++] ?? fail();
    if (length > 0x7f) {
      const end = at + (length & 0x7f);
      for (length = 0; at < end; at++) length = length * 256 + (bytes[at] ?? fail());
    }
    if (at + length > bytes.length) fail();
    elements.push({ tag, content: bytes.subarray(at, (at += length)) });
  }
  return elements;
}

const contentOf = (element: Element | undefined, tag: number) =>
  element?.tag === tag ? element.content : fail();

const toNumber = (bytes: Uint8Array) =>
  BigInt(`0x${Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')}`);

/** Reads modulus and exponent from a PEM text: "PUBLIC KEY" (SPKI) or "RSA PUBLIC KEY" (PKCS#1). */
export function readPublicKey(pem: string) {
  const [, base64] = /-----BEGIN (?:RSA )?PUBLIC KEY-----([\w+/=\s]+)-----END/.exec(pem) ?? fail();
  const der = Uint8Array.from(atob(base64!.replace(/\s/g, '')), (char) => char.charCodeAt(0));

  let key = readElements(contentOf(readElements(der)[0], SEQUENCE));
  if (key[1]?.tag === BIT_STRING) {
    // The first byte counts unused bits; the key follows.
    const inner = readElements(key[1].content.subarray(1))[0];
    key = readElements(contentOf(inner, SEQUENCE));
  }
  return { n: toNumber(contentOf(key[0], INTEGER)), e: toNumber(contentOf(key[1], INTEGER)) };
}
