import { useAccounts, useChangeContext } from '@/core/accounts';
import { formatMsisdn } from '@/core/format';
import { useAppNavigation } from '@/shell/navigation';
import { Box, ScrollContainer, SkeletonTile, TouchableOpacity, Typography } from '@/ui-kit';

export function MainView() {
  const { privateAccounts, isLoading } = useAccounts();
  const { setMsisdnContext } = useChangeContext();
  const navigation = useAppNavigation();
  const open = (msisdn: string) => () => {
    setMsisdnContext(msisdn);
    navigation.navigate('MsisdnDetailsView');
  };
  return (
    <ScrollContainer safeAreView>
      {isLoading && <SkeletonTile />}
      {privateAccounts.flatMap(({ subscriptions }) =>
        subscriptions.map(({ msisdn }) => (
          <TouchableOpacity key={msisdn} onPress={open(msisdn)}>
            <Box paddingVertical={12}>
              <Typography variant="bodyMedium2">{formatMsisdn(msisdn)}</Typography>
            </Box>
          </TouchableOpacity>
        )),
      )}
    </ScrollContainer>
  );
}
