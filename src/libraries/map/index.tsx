import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapProps } from './types';

/** Fills its parent. */
export function StreetMap({ region, markers = [], onMove, onRest }: MapProps) {
  const map = useRef<MapView>(null);
  const { latitude, longitude } = region;
  useEffect(() => {
    map.current?.setCamera({ center: { latitude, longitude } });
  }, [latitude, longitude]);

  return (
    <MapView
      ref={map}
      testID="Map"
      provider={PROVIDER_GOOGLE}
      loadingEnabled
      toolbarEnabled={false}
      initialRegion={region}
      onRegionChange={(moved, details) => onMove?.(moved, details?.isGesture ?? false)}
      onRegionChangeComplete={rested => onRest?.(rested)}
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
