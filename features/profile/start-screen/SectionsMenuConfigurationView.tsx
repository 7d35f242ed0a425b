/*
 * Lets the customer move sections between a shown and a hidden list, by press or by drag. Both
 * lists come from useSectionsMenu, which dispatches each move to the store at once, so the button
 * at the end only navigates away. The heading between the lists doubles as the border: its place
 * in the window decides whether a dropped section has changed sides. A press also announces its
 * outcome and passes the focus on, which a drop does not.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { useTranslation } from '@/core/i18n';
import type { DashboardSection } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import { announceLater, Box, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { SectionList } from './SectionList';
import { useSectionsMenu } from './useSectionsMenu';

/** Which sections the home screen shows. */
export function SectionsMenuConfigurationView() {
  const { t } = useTranslation('SectionsMenuConfigurationView');
  const navigation = useAppNavigation();
  const { shown, hidden, dragged, setDragged, show, hide } = useSectionsMenu();
  // Holds a title and not a position, so the tile can be found again after it has moved to the
  // other list.
  const [pressed, setPressed] = useState<string>();
  const border = useRef<View>(null);

  // Here isShown names the list the section was pressed in, so the message says the opposite: a
  // press in the shown list announces that the section is hidden now.
  const press = (section: DashboardSection, isShown: boolean) => {
    const title = t(`MainView:${section.title}`);
    // Returns before any state changes, so a required section stays where it is and keeps no focus
    // mark.
    if (section.required) return void announceLater(t('accessible:Draggable.CannotMoved', { title }));
    setPressed(section.title);
    (isShown ? hide : show)(section);
    const visibilityMessage = t(`accessible:Draggable.Section${isShown ? 'Hidden' : 'Visible'}`);
    announceLater(t('accessible:Draggable.SectionMoved', { title, visibilityMessage }));
  };

  /** Only the other list takes a section. */
  const drop = (section: DashboardSection, isShown: boolean, y: number) =>
    border.current?.measureInWindow((_x, top, _width, height) => {
      // With the border at 400 and 30 high, a shown section is hidden only when let go below 430,
      // and a hidden one is shown only above 400. Anywhere else nothing is dispatched and the tile
      // returns to its place. The border is measured at the drop, so scrolling and earlier moves
      // are counted in.
      if (isShown && y > top + height) hide(section);
      if (!isShown && y < top) show(section);
    });

  const list = (sections: DashboardSection[], isShown: boolean) => (
    <SectionList
      sections={sections}
      isShown={isShown}
      dragged={dragged}
      pressed={pressed}
      onPress={(section) => press(section, isShown)}
      onDrag={setDragged}
      onDrop={(section, y) => drop(section, isShown, y)}
    />
  );

  return (
    <GestureHandlerRootView>
      <ScrollContainer>
        <AccessibilityTitle variant="headline3">{t('Title')}</AccessibilityTitle>
        <Typography variant="bodyMedium1" marginTop={8} marginBottom={24}>
          {t('Description')}
        </Typography>
        {list(shown, true)}
        <Box ref={border} marginTop={16} marginBottom={8}>
          <Typography variant="bodyMedium2" accessibilityRole="header">
            {t('More')}
          </Typography>
        </Box>
        {list(hidden, false)}
        <Box flexGrow={1} minHeight={24} />
        <PrimaryButton onPress={() => navigation.popTo('AuthenticatedHomeView', { screen: 'MainFlow' })}>
          {t('Save')}
        </PrimaryButton>
      </ScrollContainer>
    </GestureHandlerRootView>
  );
}
