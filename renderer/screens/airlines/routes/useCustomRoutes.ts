/*
 * Loads an airline's routes and runs the adding and removing of them. Both actions call the API,
 * fetch the list again and then tell the parent, in that order. The draft is validated on each
 * render, but its problems are shown only after a first attempt to submit.
 */
import { useState } from 'react';
import { airlinesApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { validateCustomRoute } from '#shared/airlines/customRouteRules.ts';
import { EMPTY_DRAFT, routeFromDraft } from './routeDraft.ts';

/** The routes filed for one airline, and the form that files another. */
export function useCustomRoutes(airlineIcao: string, onRoutesChanged: () => void) {
  const { data: routes, refetch } = useAsync(() => airlinesApi.customRoutes(airlineIcao), airlineIcao);
  const [draft, setDraft] = useState(EMPTY_DRAFT);
  const [formOpen, setFormOpen] = useState(false);
  const [attempted, setAttempted] = useState(false);

  // A rejected call skips the lines after it, so a failed filing leaves the form open with its
  // draft.
  const filing = useAction(async () => {
    await airlinesApi.addCustomRoute({ airlineIcao, ...routeFromDraft(draft) });
    await refetch();
    setDraft(EMPTY_DRAFT);
    setAttempted(false);
    setFormOpen(false);
    onRoutesChanged();
  }, 'Failed to file the route');

  const deletion = useAction(async (id: number) => {
    await airlinesApi.deleteCustomRoute(id);
    await refetch();
    onRoutesChanged();
  }, 'Failed to remove the route');

  const problems = validateCustomRoute(routeFromDraft(draft));

  function handleAdd() {
    // Set before the check, because a refused attempt is what makes the problems visible.
    setAttempted(true);
    if (problems.length > 0) return;
    // Only one error is shown, and that of filing comes first, so each action clears the other's
    // old error before it starts.
    deletion.clearError();
    void filing.run();
  }

  function handleDelete(id: number) {
    filing.clearError();
    void deletion.run(id);
  }

  return {
    routes: routes ?? [],
    formOpen,
    toggleForm: () => setFormOpen(!formOpen),
    form: { draft, onDraft: setDraft, problems: attempted ? problems : [], busy: filing.busy, onSubmit: handleAdd },
    error: filing.error ?? deletion.error,
    handleDelete,
  };
}
