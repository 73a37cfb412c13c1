export function ErrorState({ message }: { message: string }) {
  return (
    <main className="grid h-full place-content-center gap-2 p-8 text-center">
      <h1 className="text-lg font-semibold text-danger">Something went wrong</h1>
      <p role="alert" className="max-w-xl text-muted wrap-anywhere">
        {message}
      </p>
    </main>
  );
}
