/*
 * Breaks styled text into lines, with widths and heights measured by pdfkit from the font files. A
 * text view is first flattened into runs, each with its face and its scaled sizes, and the runs
 * are then filled into lines piece by piece. The document is never written out; it serves for
 * measuring, and its current font and size change with each measurement, so both are set anew
 * every time.
 */
import { readdirSync } from 'node:fs';

import PDFDocument from 'pdfkit';

import type { Line, View } from '../view';

const FACES = 'assets/fonts/qenta/otf';
const known = new Set(readdirSync(FACES));
const paper = new PDFDocument({ autoFirstPage: false });

/** A part of a text that looks alike throughout. */
export interface Run {
  text: string;
  face: string;
  size: number;
  lineHeight?: number;
  letterSpacing: number;
}

/** A part inherits what it does not say itself. */
export function runsOf(view: View, fontScale: number, inherited: View['properties'] = {}): Run[] {
  // An unset value must not hide the one that comes from the parent.
  const said = Object.entries(view.properties).filter(([, value]) => value !== null && value !== undefined);
  const given = { ...inherited, ...Object.fromEntries(said) };
  if (view.kind !== 'RCTRawText') return view.children.flatMap((child) => runsOf(child, fontScale, given));
  // Zero or nothing means no upper bound; with a bound of 1.5, a font scale of 2 counts as 1.5.
  const most = Number(given['maxFontSizeMultiplier'] ?? 0) || Infinity;
  const scale = given['allowFontScaling'] === false ? 1 : Math.min(fontScale, most);
  const face = `${String(given['fontFamily'])}.otf`;
  return [
    {
      text: String(given['text']),
      face: `${FACES}/${known.has(face) ? face : 'Qenta_Text-Regular.otf'}`,
      size: Number(given['fontSize'] ?? 14) * scale,
      lineHeight: Number(given['lineHeight'] ?? 0) * scale || undefined,
      letterSpacing: Number(given['letterSpacing'] ?? 0) * scale,
    },
  ];
}

const widths = new Map<string, number>();

function widthOf({ face, size, letterSpacing }: Run, text: string) {
  // Widths are kept for size 1 and multiplied afterwards, so one measurement serves every font
  // size.
  const key = `${face} ${text}`;
  const width =
    widths.get(key) ??
    paper
      .font(face)
      .fontSize(1)
      .widthOfString(text.replace(/[\u2060\u200b\u00ad]/g, ''));
  widths.set(key, width);
  return width * size + letterSpacing * text.length;
}

const heightOf = ({ face, size, lineHeight }: Run) =>
  lineHeight ?? Math.ceil(paper.font(face).fontSize(size).currentLineHeight());

/** Lines end between words and after hyphens; a word is parted only where it fits no line. */
export function breakText(runs: Run[], room: number) {
  const lines: Line[] = [];
  const parted: string[] = [];
  let line = { width: 0, height: 0, space: 0 };
  const end = () => {
    // The space after the last word does not count towards the line's width.
    lines.push({ width: line.width - line.space, height: line.height });
    line = { width: 0, height: 0, space: 0 };
  };
  const put = (run: Run, text: string, space = '') => {
    const width = widthOf(run, text);
    // The small allowance keeps a rounding error from pushing out a word that fits exactly. A line
    // without width is not ended, so a letter wider than the room still gets placed.
    if (line.width > 0 && line.width + width > room + 0.01) end();
    const rest = widthOf(run, space);
    line = { width: line.width + width + rest, height: Math.max(line.height, heightOf(run)), space: rest };
  };
  // Each match is a piece of word, spaces and perhaps a line break. A hyphen or dash followed by a
  // word joiner (U+2060) does not end a word.
  for (const run of runs)
    for (const [piece, word = '', space = ''] of run.text.matchAll(
      /((?:[^ \n–\-\u200b\u00ad]|[–-](?=\u2060))*[–\-\u200b\u00ad]*)( *)\n?/g,
    )) {
      // The pattern also matches nothing at the end of the text.
      if (!piece) continue;
      if (widthOf(run, word) > room + 0.01) {
        parted.push(word);
        for (const letter of word) put(run, letter);
        put(run, '', space);
      } else put(run, word, space);
      if (piece.endsWith('\n')) end();
    }
  // A final line break has already ended its line, so "a\n" gives one line, while the middle of
  // "a\n\nb" gives an empty line with a height.
  if (line.height > 0) end();
  return { lines, parted };
}
