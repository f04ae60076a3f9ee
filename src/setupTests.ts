// Set-up that every unit test needs.
