import { DomUtil, type LatLng, Layer, type LeafletEventHandlerFn, type ZoomAnimEvent } from 'leaflet';

/** How far the canvas reaches beyond each side of the view, as a share of it, so that a short drag shows no edge. */
const OVERSCAN = 0.1;

/** Paints in the map's layer points, which `latLngToLayerPoint` gives. */
type Painter = (context: CanvasRenderingContext2D) => void;

/** One picture, painted again whenever the view comes to rest: for more shapes than Leaflet can quickly make layers of. */
export class CanvasLayer extends Layer {
  readonly #canvas = DomUtil.create('canvas', 'leaflet-zoom-animated');
  readonly #paint: Painter;
  #painted: { corner: LatLng; zoom: number } | null = null;

  constructor(paint: Painter) {
    super();
    this.#paint = paint;
  }

  override onAdd(): this {
    this.getPane()?.append(this.#canvas);
    this.#repaint();
    return this;
  }

  override onRemove(): this {
    this.#canvas.remove();
    return this;
  }

  override getEvents(): Record<string, LeafletEventHandlerFn> {
    return {
      moveend: () => this.#repaint(),
      zoom: () => this.#stretchTo(this._map.getCenter(), this._map.getZoom()),
      zoomanim: (event) => {
        const { center, zoom } = event as ZoomAnimEvent;
        this.#stretchTo(center, zoom);
      },
    };
  }

  #repaint(): void {
    const map = this._map;
    const margin = map.getSize().multiplyBy(OVERSCAN).round();
    const { x: width, y: height } = map.getSize().add(margin.multiplyBy(2));
    const corner = map.containerPointToLayerPoint(margin.multiplyBy(-1));
    this.#painted = { corner: map.layerPointToLatLng(corner), zoom: map.getZoom() };

    const canvas = this.#canvas;
    DomUtil.setPosition(canvas, corner);
    Object.assign(canvas, { width: width * devicePixelRatio, height: height * devicePixelRatio });
    Object.assign(canvas.style, { width: `${width}px`, height: `${height}px` });
    const context = canvas.getContext('2d');
    if (!context) return;
    context.scale(devicePixelRatio, devicePixelRatio);
    context.translate(-corner.x, -corner.y);
    this.#paint(context);
  }

  /** During a zoom the last picture is scaled, as the tiles are. */
  #stretchTo(center: LatLng, zoom: number): void {
    if (!this.#painted) return;
    const map = this._map;
    const middle = map.containerPointToLayerPoint(map.getSize().divideBy(2));
    const corner = map.project(this.#painted.corner, zoom).subtract(map.project(center, zoom)).add(middle);
    DomUtil.setTransform(this.#canvas, corner, map.getZoomScale(zoom, this.#painted.zoom));
  }
}
