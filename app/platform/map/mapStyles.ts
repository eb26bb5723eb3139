import { mapColors } from './mapColors'

/** The part of Leaflet's style sheet that the app needs. The whole one would be another file to load. */
const css = `
.leaflet-container { overflow: hidden; background: ${mapColors.land}; }
.leaflet-container:focus-visible::after {
  content: ''; position: absolute; inset: 0; z-index: 1000;
  outline: inherit; outline-offset: -4px; pointer-events: none;
}
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon {
  position: absolute; left: 0; top: 0;
}
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-tile-container { pointer-events: none; }
.leaflet-tile { visibility: hidden; user-select: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: grabbing; }
`

let isAdded = false

export function addMapStyles() {
  if (isAdded) return
  isAdded = true
  const style = document.createElement('style')
  style.textContent = css
  document.head.append(style)
}
