import { useEffect, useState } from 'react';
import { airlinesApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import { useAction } from '#renderer/data/useAction.ts';
import type { CustomRoute } from '#shared/airlines/customRoute.ts';
import { validateCustomRoute } from '#shared/airlines/customRouteRules.ts';
import { EMPTY_DRAFT, routeFromDraft } from './routeDraft.ts';

/** The routes filed for one airline, and the form that files another. */
export function useCustomRoutes(airlineIcao: string, onRoutesChanged: () => void) {
  const [routes, setRoutes] = useState<CustomRoute[]>([]);
  const [draft, setDraft] = useState(EMPTY_DRAFT);
  const [formOpen, setFormOpen] = useState(false);
  const [attempted, setAttempted] = useState(false);
  useEffect(() => inBackground(airlinesApi.customRoutes(airlineIcao).then(setRoutes)), [airlineIcao]);

  const filing = useAction(async () => {
    const filed = await airlinesApi.addCustomRoute({ airlineIcao, ...routeFromDraft(draft) });
    setRoutes((held) => [...held, filed].sort((a, b) => a.flightNumber.localeCompare(b.flightNumber)));
    setDraft(EMPTY_DRAFT);
    setAttempted(false);
    setFormOpen(false);
    onRoutesChanged();
  }, 'Failed to file the route');

  const deletion = useAction(async (id: number) => {
    await airlinesApi.deleteCustomRoute(id);
    setRoutes((held) => held.filter((route) => route.id !== id));
    onRoutesChanged();
  }, 'Failed to remove the route');

  const problems = validateCustomRoute(routeFromDraft(draft));

  function handleAdd() {
    setAttempted(true);
    if (problems.length > 0) return;
    deletion.clearError();
    void filing.run();
  }

  function handleDelete(id: number) {
    filing.clearError();
    void deletion.run(id);
  }

  return {
    routes,
    formOpen,
    toggleForm: () => setFormOpen(!formOpen),
    form: { draft, onDraft: setDraft, problems: attempted ? problems : [], busy: filing.busy, onSubmit: handleAdd },
    error: filing.error ?? deletion.error,
    handleDelete,
  };
}
