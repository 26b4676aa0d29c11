// Stand-ins for what only a device has. Everything else runs for real in the tests.
