/*
 * Shows a Google map that follows `region` and can still be dragged. When the map comes to rest it
 * tells the parent, which may hand the same point back as the new `region`; `reported` holds that
 * point, so that the round trip does not move the camera.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapPoint, MapProps } from './types';

/** Fills its parent. */
export function StreetMap({ region, markers = [], minZoom, onMove, onRest }: MapProps) {
  const map = useRef<MapView>(null);
  const { latitude, longitude } = region;
  const reported = useRef<MapPoint>(undefined);
  useEffect(() => {
    // The map reports the middle of its bounds, which lies beside its camera's target: sent there, it would creep on.
    if (reported.current?.latitude === latitude && reported.current.longitude === longitude) return;
    // Forgotten on a move from outside, so that a return to the earlier point, asked for before
    // the map rests again, is still carried out.
    reported.current = undefined;
    map.current?.setCamera({ center: { latitude, longitude } });
  }, [latitude, longitude]);

  return (
    <MapView
      ref={map}
      testID="Map"
      provider={PROVIDER_GOOGLE}
      loadingEnabled
      toolbarEnabled={false}
      pitchEnabled={false}
      minZoomLevel={minZoom}
      initialRegion={region}
      onRegionChange={(moved, details) => onMove?.(moved, details?.isGesture ?? false)}
      onRegionChangeComplete={rested => {
        // Noted before the handler runs, since that may set a new `region` at once.
        reported.current = rested;
        onRest?.(rested);
      }}
      style={StyleSheet.absoluteFill}
    >
      {markers.map(({ id, view, ...coordinate }) => (
        <Marker key={id} coordinate={coordinate}>
          {view}
        </Marker>
      ))}
    </MapView>
  );
}
