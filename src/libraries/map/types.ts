import type { ReactElement } from 'react';

export type MapPoint = { latitude: number; longitude: number };

export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

/** The middle of the view's lower edge stands on the point. */
export type MapMarker = MapPoint & { id: string; view: ReactElement };

export interface MapProps {
  /** Where the map starts. It follows a later change of the centre, and is free to be dragged meanwhile. */
  region: MapRegion;
  markers?: MapMarker[];
  /** The drawn map of a browser has no zoom. */
  minZoom?: number;
  /** Also for moves that the map makes by itself. */
  onMove?: (region: MapRegion, isGesture: boolean) => void;
  onRest?: (region: MapRegion) => void;
}
