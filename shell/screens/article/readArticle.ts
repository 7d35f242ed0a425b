export const InfoBlockType = {
  HEADER: 'header',
  SUBHEADER: 'subheader',
  PARAGRAPH: 'paragraph',
  TEXT: 'text',
  UNORDERED_LIST: 'unordered-list',
  ORDERED_LIST: 'ordered-list',
  ICON: 'icon',
} as const;
export type InfoBlockType = (typeof InfoBlockType)[keyof typeof InfoBlockType];

interface InfoItem {
  text: string;
  style: Record<string, string | number>;
}

export interface InfoBlock extends InfoItem {
  type: InfoBlockType;
  elements: InfoItem[];
}

/** No help text is longer; what is would take a phone seconds to draw. */
const LONGEST = 100_000;

const types: unknown[] = Object.values(InfoBlockType);
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const takesWords = /color|align|justify|style|decoration|transform$|family/i;

/** A phone stops at a style whose value has the wrong type. */
function isStyle([name, value]: [string, unknown]) {
  if (takesWords.test(name)) return typeof value === 'string';
  if (name === 'fontWeight') return typeof value === 'string' || Number.isFinite(value);
  return Number.isFinite(value) || (typeof value === 'string' && /^\d+(\.\d+)?%$/.test(value));
}

const readItem = (item: unknown): InfoItem[] => {
  if (!isRecord(item)) return [];
  const { text, style } = item;
  return [
    {
      text: typeof text === 'string' ? text : '',
      style: isRecord(style)
        ? (Object.fromEntries(Object.entries(style).filter(isStyle)) as InfoItem['style'])
        : {},
    },
  ];
};

const readBlock = (block: unknown): InfoBlock[] => {
  if (!isRecord(block) || !types.includes(block['type'])) return [];
  const elements: unknown[] = Array.isArray(block['elements']) ? block['elements'] : [];
  return readItem(block).map((item) => ({
    ...item,
    type: block['type'] as InfoBlockType,
    elements: elements.flatMap(readItem),
  }));
};

/** The blocks of an article as the content service keeps it; nothing when it is no article. Unknown blocks are left out. */
export function readArticle(content: unknown): InfoBlock[] | undefined {
  if (typeof content !== 'string' || content.length > LONGEST) return undefined;
  try {
    const blocks: unknown = JSON.parse(content) ?? [];
    return Array.isArray(blocks) ? blocks.flatMap(readBlock) : undefined;
  } catch {
    return undefined;
  }
}
