export { AccountTile } from './AccountTile';
export { AdditionalNumbers } from './AdditionalNumbers';
export { ContextOption } from './ContextOption';
export { SelectContext } from './SelectContext';
export { SelectedContextTile, type SelectedContextTileProps } from './SelectedContextTile';
export { useAgreementName } from './useAgreementName';
export { useOwn, useOwnNumber } from './useOwn';
export { useSelectContext, type ContextChoice, type ContextType } from './useSelectContext';
export { useSelectedContextTile } from './useSelectedContextTile';
