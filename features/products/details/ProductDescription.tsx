/*
 * Shows a product's icon and name, and below them a section that opens to the description and the
 * links to its rules. The section is left out when there is neither text nor a document. Its label
 * for screen readers is the same description with the markup taken out.
 */
import { useFeatureFlag } from '@/core/flags';
import { useTranslation } from '@/core/i18n';
import type { Product } from '@/core/products';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useOpenUrl } from '@/shell/screens';
import { Expandable, LinkButton, ParseableUnorderedList, type DocumentLink } from '@/ui-kit';
import { ProductTileIcon } from '@/shell/products';

interface ProductDescriptionProps {
  product: Product;
  /** The rules that hold for it. */
  documents: readonly DocumentLink[];
}

/**
 * List ends have to become line breaks before the tags are stripped, or the items would run
 * together: "<li>A</li><li>B</li>" becomes "A" and "B" on two lines, and the last break is
 * trimmed.
 */
const speak = (html: string) =>
  html
    .replace(/<\/li>/g, '\n')
    .replace(/<[^>]*>/g, '')
    .trim();

/** What a product is: its name, and the rest for those who want to know more. */
export function ProductDescription({ product, documents }: ProductDescriptionProps) {
  const { t } = useTranslation('ActivateProductView');
  const { onOpenDocumentPress } = useOpenUrl();
  // The flag opens the section from the start only for offers; a product with any other status
  // starts closed.
  const { showExpandedProductDescription } = useFeatureFlag();
  const { name, description = '', status } = product;
  return (
    <>
      <ProductTileIcon product={product} size={48} marginBottom={16} />
      <AccessibilityTitle>{name}</AccessibilityTitle>
      {(description || documents.length > 0) && (
        <Expandable
          marginBottom={24}
          expanded={showExpandedProductDescription && status === 'inactive'}
          accessibilityLabel={speak(description)}
          accessibilityDescriptionHint={t('Description.Hint')}
        >
          <ParseableUnorderedList text={description} />
          {documents.map(({ name: title, url }) => (
            <LinkButton
              key={url}
              marginVertical={8}
              onPress={() => onOpenDocumentPress({ url, displayMode: 'NativeApp' })}
            >
              {title}
            </LinkButton>
          ))}
        </Expandable>
      )}
    </>
  );
}
