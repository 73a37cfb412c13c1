// Loaded into the program's own process by `Program`. Windows has no SIGTERM: there, sending it kills outright.
process.on('message', (request) => {
  if (request === 'print') return console.log('Is anybody there?');
  if (request === 'throw') throw new Error('Nobody caught this.');
  if (request === 'reject') void Promise.reject(new Error('Nobody caught this.'));
  else if (!process.emit('SIGTERM', 'SIGTERM')) process.exit(1);
});
process.channel?.unref();
