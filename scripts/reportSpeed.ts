// Prints as JSON how quickly a report opens from the home page with all answers at hand, and how its page scrolls.
