import { SPECIAL_ROUTES } from '#shared/flights/specials/tables/specialRoutes.ts';
import { drawScene } from './scenes/drawScene.ts';
import { JOB_SCENES } from './scenes/tables/jobScenes.ts';
import { svgPictures } from './svgPictures.ts';

/** A special job is pictured twice: what the client sent before the flight, and what came back after it. */
export type SpecialImageKind = 'request' | 'thanks';

const PICTURES = {
  request: svgPictures((id) => draw(id, false)),
  thanks: svgPictures((id) => draw(id, true)),
};

export function findSpecialImage(routeId: string, kind: SpecialImageKind): string | null {
  return PICTURES[kind](routeId.toLowerCase());
}

function draw(routeId: string, isThanks: boolean): string | null {
  const route = SPECIAL_ROUTES.find(({ id }) => id === routeId);
  const scenes = route && JOB_SCENES[route.id];
  return scenes ? drawScene(route, scenes[isThanks ? 1 : 0], isThanks) : null;
}
