/*
 * Picks a grey outline that resembles the step about to come, so that the change to the real
 * screen is small. Biometrics is asked first, then the account number, then the device, and the
 * home outline is left when none of them is needed. Two of the outlines share one form component
 * and differ just in title width and rows.
 */
import {
  selectIsDeviceAuthorizationNeeded,
  selectIsSsoAuthorizationNeeded,
  useAppSelector,
} from '@/core/store';
import { useBiometrics } from '@/features/sign-in';
import { useScreenDimensions } from '@/shell/accessibility';
import {
  Box,
  ScrollContainer,
  SkeletonBanners,
  SkeletonButton,
  SkeletonDoubleRow,
  SkeletonMultilineText,
  SkeletonRow,
  SkeletonTabsNavigator,
  SkeletonTileWithIcon,
} from '@/ui-kit';

/**
 * Height of a bar and the space below it.
 */
interface Row {
  height: number;
  gap: number;
}

/**
 * Three bars with a gap of 16 after each: 24 + 16 + 16 plus 48 of gaps takes 104 in height.
 */
const pinRows: Row[] = [24, 16, 16].map((height) => ({ height, gap: 16 }));
/**
 * Seven bars, 200 of height and 132 of gaps, so 332 in all. The wider gap of 36 sets the first
 * three apart from the two tall ones.
 */
const numberRows: Row[] = [
  { height: 24, gap: 16 },
  { height: 24, gap: 16 },
  { height: 24, gap: 36 },
  { height: 48, gap: 24 },
  { height: 48, gap: 24 },
  { height: 16, gap: 8 },
  { height: 16, gap: 8 },
];

const Title = ({ width }: { width: number }) => (
  <SkeletonRow width={width} height={16} alignSelf="center" marginBottom={36} />
);

/** A form to come: its title, its lines, its two buttons. */
function FormSkeleton({ title, rows }: { title: number; rows: Row[] }) {
  // The rows are fixed constants that are not reordered, so the index is good enough as a key. The
  // empty flexible box takes the spare height and pushes the buttons to the bottom.
  const { width } = useScreenDimensions();
  return (
    <ScrollContainer safeAreView>
      <Title width={title} />
      {rows.map(({ height, gap }, index) => (
        <SkeletonRow key={index} width={width} height={height} marginBottom={gap} />
      ))}
      <Box flex={1} />
      <Box gap={16}>
        <SkeletonButton />
        <SkeletonButton />
      </Box>
    </ScrollContainer>
  );
}

function DeviceSkeleton() {
  const { width } = useScreenDimensions();
  return (
    <ScrollContainer safeAreView>
      <Title width={65} />
      <SkeletonMultilineText lines={4} variant="headline2" marginBottom={48} />
      <SkeletonMultilineText lines={8} variant="bodyMedium1" marginBottom={36} />
      <SkeletonRow width={width} height={48} marginBottom={24} />
      <Box flex={1} />
      <SkeletonButton />
    </ScrollContainer>
  );
}

function HomeSkeleton() {
  const { width } = useScreenDimensions();
  // The container gives up its side insets so that banners and tabs can reach the edges; the other
  // blocks bring their own margin of 16.
  return (
    <ScrollContainer safeAreView noHorizontalInsets>
      <Box marginHorizontal={16}>
        <SkeletonRow width={45} height={14} marginBottom={14} />
        <SkeletonRow width={width} height={48} marginBottom={12} />
      </Box>
      <SkeletonBanners />
      <Box marginHorizontal={16}>
        <SkeletonTileWithIcon marginBottom={8} />
        <SkeletonTileWithIcon marginBottom={8} />
        <SkeletonTileWithIcon marginBottom={24} />
        <SkeletonDoubleRow />
      </Box>
      <Box flex={1} />
      <SkeletonTabsNavigator maxHeight={40} />
    </ScrollContainer>
  );
}

/** The shape of the first screen after sign-in, until it is known which one that is. */
export function RegulationsSkeletonView() {
  const { shouldShowBiometricsSettingsGroup } = useBiometrics();
  const needsNumber = useAppSelector(selectIsSsoAuthorizationNeeded);
  const needsDevice = useAppSelector(selectIsDeviceAuthorizationNeeded);
  // The first match wins: a customer who needs both a number and a device sees the number form.
  if (shouldShowBiometricsSettingsGroup()) return <FormSkeleton title={45} rows={pinRows} />;
  if (needsNumber) return <FormSkeleton title={65} rows={numberRows} />;
  if (needsDevice) return <DeviceSkeleton />;
  return <HomeSkeleton />;
}
