/*
 * Draws the pictures that stand on the map for one shop and for a cluster. Both put a symbol above
 * a `MarkerLabel` in a box of the same height.
 */
import { Center, colorValues, MarkerIcon, Typography, useAppTheme } from '@/ui-kit';

/**
 * Font scaling is off because the box around it has a fixed height of 60, which enlarged text
 * could outgrow.
 */
function MarkerLabel({ children }: { children: string }) {
  const { isDark } = useAppTheme();
  return (
    <Typography
      variant="hintText1"
      allowFontScaling={false}
      textAlign="center"
      style={{
        // Keeps the name readable on whatever the map shows below it.
        textShadowColor: colorValues[isDark ? 'darkBlue90' : 'white'],
        textShadowOffset: { width: -1, height: 1 },
        textShadowRadius: 10,
      }}
    >
      {children}
    </Typography>
  );
}

/**
 * Selection enlarges the icon from 24 to 32, but the height of the box stays the same.
 */
export const CustomMapMarker = ({ name, isSelected }: { name: string; isSelected: boolean }) => (
  <Center height={60} minWidth={48}>
    <MarkerIcon size={isSelected ? 32 : 24} />
    <MarkerLabel>{name}</MarkerLabel>
  </Center>
);

/** Several shops that would lie on top of each other. */
export const CustomMapCluster = ({ name, count }: { name: string; count: number }) => (
  <Center height={60} minWidth={48}>
    <Center width={24} height={24} borderRadius={12} backgroundColor="greenOne">
      <Typography variant="hintText1" allowFontScaling={false} color="darkBlue">
        {count}
      </Typography>
    </Center>
    <MarkerLabel>{name}</MarkerLabel>
  </Center>
);
