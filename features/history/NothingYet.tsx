import { CampaignIcon, IconInformationTile, useReTheme } from '@/ui-kit';

/** In place of the tables when there is nothing to list. */
export function NothingYet({ children }: { children: string }) {
  const { icon } = useReTheme().components.InformationTile;
  return (
    <IconInformationTile icon={<CampaignIcon width={36} height={30} fill={icon} />} content={children} />
  );
}
