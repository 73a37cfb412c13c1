// Loaded into the program's own process by `Program`. Windows has no SIGTERM: there, sending it kills outright.
process.on('message', () => {
  if (!process.emit('SIGTERM', 'SIGTERM')) process.exit(1);
});
process.channel?.unref();
