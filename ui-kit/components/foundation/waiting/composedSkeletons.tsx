/*
 * Skeletons for whole sections of a screen. Some draw their own shapes at coordinates worked out
 * from the screen's width, and others stack the simple rows and tiles from skeletons. The tile and
 * the table share useFrame, which ties the size of the box to the viewBox in which their shapes
 * are placed.
 */
import { memo } from 'react';
import { Dimensions } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { colorValues, useReTheme, useScreenWidth } from '../../../theme';
import { Box, Column, Row, type BoxProps } from '../Box';
import { SkeletonCheckboxRow, SkeletonDoubleRow, SkeletonRow, SkeletonTileWithIcon } from './skeletons';
import { SkeletonShape } from './SkeletonShape';

const HEIGHT = 194;

/**
 * The viewBox has the same size as the box, so one unit is one point of layout. If the box is made
 * narrower, by its maximum width or by a caller's props, the drawing shrinks as a whole and is not
 * cut off.
 */
const useFrame = () => {
  const { width } = useScreenWidth();
  const viewBox = `0 0 ${width} ${HEIGHT}`;
  return {
    width,
    frame: { framed: true, width, height: HEIGHT, justifyContent: 'center', viewBox } as const,
  };
};

export const SkeletonTile = memo(function SkeletonTile(props: BoxProps) {
  const { width, frame } = useFrame();
  // The bars of the right half: at a width of 360 they run from 180 to 344, which leaves 16 to the
  // edge. Below 32 the width stays at 0, as a negative one is not valid.
  const value = { x: width / 2, width: Math.max(width / 2 - 16, 0), height: 12, rx: 6 };
  return (
    <SkeletonShape {...frame} {...props}>
      <Circle cx={36} cy={35} r={18} />
      <Rect x={72} y={17} width={82} height={16} />
      <Rect x={72} y={41} width={75} height={12} />
      <Rect x={16} y={70} width={Math.max(width - 34, 0)} height={2} />
      <Rect x={16} y={89} width={100} height={12} />
      <Rect x={16} y={107} width={80} height={12} />
      <Rect {...value} y={100} />
      <Rect x={16} y={141} width={100} height={12} />
      <Rect x={16} y={159} width={80} height={12} />
      <Rect {...value} y={152} />
    </SkeletonShape>
  );
});

export const SkeletonTable = memo(function SkeletonTable(props: BoxProps) {
  const { width, frame } = useFrame();
  const { stroke } = useReTheme().components.Skeleton;
  const cell = { rx: 3, height: 12, stroke: colorValues[stroke], strokeWidth: 2 };
  // Left edges of the columns: 10, 130 and 250 at a width of 360. The last header is 100 wide and
  // so ends at 350, 10 before the edge.
  const columns = [10, width / 3 + 10, width - 110];
  return (
    <SkeletonShape {...frame} {...props}>
      {[48.5, 145.5].map((y) => (
        <Rect key={y} {...cell} x={1} y={y} width={Math.max(width - 2, 0)} height={2} />
      ))}
      {columns.map((x, column) => (
        <Rect key={`header ${x}`} {...cell} x={x} y={10} width={column === 2 ? 100 : 80} />
      ))}
      {columns.map((x) => (
        <Rect key={`first ${x}`} {...cell} x={x} y={179 / 3} width={80} />
      ))}
      {columns.map((x) => (
        <Rect key={`second ${x}`} {...cell} x={x} y={239 / 3} width={60} />
      ))}
      <Rect {...cell} x={width - 110} y={155.2} width={80} />
    </SkeletonShape>
  );
});

/** On a wide screen the banner in the middle grows no further, and neither does its neighbours' distance. */
const WIDEST_BANNERS = 646;

export const SkeletonBanners = memo(function SkeletonBanners() {
  const { width } = Dimensions.get('window');
  // At least 121, so that the height below stays above zero.
  const banner = Math.min(width > 120 ? width : 121, WIDEST_BANNERS);
  // The middle banner is 120 narrower than the whole and has sides of 3 to 2: a width of 390 gives
  // 270 by 180. The 36 added to the box hold the dots, which span 162 from first to last centre
  // and so run from 114 to 276.
  const height = (banner - 120) / 1.5;
  const slide = { height, rx: 4, ry: 4 };
  return (
    <SkeletonShape
      width={banner}
      height={height + 36}
      justifyContent="center"
      viewBox={`0 0 ${banner} ${height + 36}`}
    >
      <Rect {...slide} x={-10} width={54} />
      <Rect {...slide} x={60} width={banner - 120} />
      <Rect {...slide} x={banner - 44} width={54} />
      {Array.from({ length: 10 }, (_, dot) => (
        <Circle key={dot} r={4} cx={(banner - 162) / 2 + 18 * dot} cy={height + 15} />
      ))}
    </SkeletonShape>
  );
});

export const SkeletonProductSection = memo(function SkeletonProductSection() {
  return (
    <>
      <SkeletonTileWithIcon marginTop={7} marginBottom={16} />
      <SkeletonTileWithIcon marginBottom={16} />
    </>
  );
});

export const SkeletonServiceActivationEmail = memo(function SkeletonServiceActivationEmail() {
  const { width } = useScreenWidth();
  const { border } = useReTheme().components.Skeleton;
  // One element can stand in two places, since it only describes what to draw.
  const input = <Box width={width - 2} height={46} borderRadius={4} borderWidth={2} borderColor={border} />;
  return (
    <>
      <SkeletonDoubleRow marginBottom={16} />
      {input}
      <SkeletonDoubleRow marginTop={40} marginBottom={16} />
      {input}
      <SkeletonCheckboxRow marginTop={16} marginBottom={52} />
    </>
  );
});

/**
 * Four tabs, each an icon of 36 by 24 over a label bar 8 high.
 */
export const SkeletonTabsNavigator = memo(function SkeletonTabsNavigator(props: BoxProps) {
  return (
    <Box {...props}>
      <Row flex={1} justifyContent="space-between" paddingHorizontal={24}>
        {['first', 'second', 'third', 'fourth'].map((tab) => (
          <Column key={tab}>
            <SkeletonRow width={36} height={24} marginBottom={8} />
            <SkeletonRow width={36} height={8} />
          </Column>
        ))}
      </Row>
    </Box>
  );
});
