beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});
