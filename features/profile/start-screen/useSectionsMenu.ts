import {
  type DashboardSection,
  selectElementSection,
  selectSectionsNotVisible,
  selectSectionsVisible,
  setElement,
  updateNotVisible,
  updateVisible,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';

const without = (sections: DashboardSection[], { title }: DashboardSection) =>
  sections.filter((section) => section.title !== title);

/** What the home screen shows and what it leaves out. Each move is kept at once. */
export function useSectionsMenu() {
  const dispatch = useAppDispatch();
  const shown = useAppSelector(selectSectionsVisible);
  const hidden = useAppSelector(selectSectionsNotVisible);

  return {
    shown,
    hidden,
    /** The section that is on its way from one list to the other. */
    dragged: useAppSelector(selectElementSection),
    setDragged: (section: DashboardSection | undefined) => void dispatch(setElement(section)),
    show: (section: DashboardSection) => {
      dispatch(updateVisible([...without(shown, section), section]));
      dispatch(updateNotVisible(without(hidden, section)));
    },
    hide: (section: DashboardSection) => {
      dispatch(updateNotVisible([...without(hidden, section), section]));
      dispatch(updateVisible(without(shown, section)));
    },
  };
}
