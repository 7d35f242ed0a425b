/*
 * Draws a section of products with the caller's `renderProduct`, or what the caller gives for an
 * empty one. While loading, a skeleton takes the place of either.
 */
import { memo, type ReactNode } from 'react';

import { accessibleGroup } from '../accessibleGroup';
import { Box, Row, type BoxProps } from '../Box';
import { SkeletonProductSection } from '../waiting/composedSkeletons';
import { Typography } from '../text/Typography';

export interface ProductsSectionProps<Product> extends BoxProps {
  title?: string;
  products?: readonly Product[];
  /**
   * `memo` compares props by identity, so a function created anew in each render makes the section
   * draw again each time.
   */
  renderProduct: (product: Product) => ReactNode;
  emptyProductsComponent?: ReactNode;
  isLoading?: boolean;
}

function Section<Product>({
  title,
  products = [],
  renderProduct,
  emptyProductsComponent,
  isLoading,
  ...props
}: ProductsSectionProps<Product>) {
  // Tiles are keyed by position: state inside a tile stays with the place, not with the product,
  // when the order changes.
  const tiles = products.length
    ? products.map((product, index) => <Box key={index}>{renderProduct(product)}</Box>)
    : emptyProductsComponent;
  // The title depends on the products and not on loading, so it stays above the skeleton when
  // products are already there.
  return (
    <Box {...props}>
      <Row>
        {products.length > 0 && title && (
          <Box flex={1}>
            <Typography
              variant="bodyMedium2"
              marginBottom={8}
              accessibilityRole="header"
              {...accessibleGroup}
            >
              {title}
            </Typography>
          </Box>
        )}
      </Row>
      {isLoading ? <SkeletonProductSection /> : tiles}
    </Box>
  );
}

// `memo` alone would forget what kind of products the section holds.
export const ProductsSection = memo(Section) as typeof Section;
