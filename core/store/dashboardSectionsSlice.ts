/*
 * Holds the dashboard's sections in two lists, the visible and the hidden ones, and the section
 * under drag. Each reducer replaces its field with the payload as a whole, so the caller works out
 * the new lists. The reducers do not look at required or at duplicates.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

export interface DashboardSection {
  /** The key of its title; it also tells sections apart. */
  title: string;
  /** It cannot be moved or hidden. */
  required: boolean;
}

/** For what comes back from the storage. */
export const isDashboardSection = (value: unknown) =>
  typeof (value as Partial<DashboardSection> | undefined)?.title === 'string';

interface DashboardSectionsState {
  visibleSections: DashboardSection[];
  inVisibleSections: DashboardSection[];
  /** The section being dragged. */
  element?: DashboardSection;
}

declare module './storeState' {
  interface StoreState {
    dashboardSections: DashboardSectionsState;
  }
}

/**
 * The three sections start out visible, so the hidden list is empty.
 */
const initialState: DashboardSectionsState = {
  visibleSections: [
    { title: 'Sections.Offers', required: false },
    { title: 'Sections.ActiveSubscriptions', required: true },
    { title: 'Sections.RecurringPackages', required: false },
  ],
  inVisibleSections: [],
};

const dashboardSectionsSlice = createSlice({
  name: 'dashboardSections',
  initialState,
  reducers: {
    // Leaves the hidden list alone. A section that changes lists needs updateNotVisible too, or it
    // ends up in both or in neither.
    updateVisible: (state, { payload }: PayloadAction<DashboardSection[]>) => {
      state.visibleSections = payload;
    },
    updateNotVisible: (state, { payload }: PayloadAction<DashboardSection[]>) => {
      state.inVisibleSections = payload;
    },
    // Undefined as payload ends the drag by clearing the field.
    setElement: (state, { payload }: PayloadAction<DashboardSection | undefined>) => {
      state.element = payload;
    },
  },
});

export const dashboardSectionsReducer = dashboardSectionsSlice.reducer;
export const { updateVisible, updateNotVisible, setElement } = dashboardSectionsSlice.actions;

export const selectSectionsVisible = (state: StoreState) => state.dashboardSections.visibleSections;
export const selectSectionsNotVisible = (state: StoreState) => state.dashboardSections.inVisibleSections;
export const selectElementSection = (state: StoreState) => state.dashboardSections.element;
