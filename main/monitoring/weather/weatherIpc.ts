/*
 * Answers 'weather:fetch' through the given client; an argument that is no list is taken as an
 * empty one.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { WeatherClient } from './WeatherClient.ts';

const airportCodes = z.preprocess((value) => (Array.isArray(value) ? value : []), z.array(z.string()));

export function registerWeatherIpc(weather: WeatherClient): void {
  handle('weather:fetch', [airportCodes], (codes) => weather.fetchWeather(codes));
}
