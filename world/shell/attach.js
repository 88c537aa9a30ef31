// Stands where a phone's app package has its bridge: the page around this one plays the phone.
if (window.parent.phone) window.parent.phone.attach(window);
else location.href = '/';
