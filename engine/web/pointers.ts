import { engine } from "../core/engine";
import type { Point } from "../core/geometry";
import { keys } from "../touch/keys";
import { touches } from "../touch/touches";

/** Brings fingers, mouse and keys to the engine, and keeps the browser from scrolling, zooming and selecting. */
export function listenTo(canvas: HTMLCanvasElement): void {
	const point = (event: PointerEvent): Point => {
		const { left, bottom, width } = canvas.getBoundingClientRect();
		const scale = engine.view.width / width;
		return {
			x: engine.view.x + (event.clientX - left) * scale,
			y: engine.view.y + (bottom - event.clientY) * scale,
		};
	};
	const isMouse = (event: PointerEvent) => event.pointerType === "mouse";

	canvas.addEventListener("pointerdown", (event) => {
		if (isMouse(event) && event.button !== 0) return;
		// The browser would leave a text field open, and the keyboard with it.
		if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur();
		// The mouse may leave the canvas while it is pressed.
		canvas.setPointerCapture(event.pointerId);
		touches.down(event.pointerId, point(event), isMouse(event));
	});
	canvas.addEventListener("pointermove", (event) =>
		touches.move(event.pointerId, point(event), isMouse(event)),
	);
	canvas.addEventListener("pointerleave", (event) => {
		if (isMouse(event)) touches.move(event.pointerId, point(event), true);
	});
	canvas.addEventListener("pointerup", (event) => touches.up(event.pointerId, point(event), isMouse(event)));
	canvas.addEventListener("pointercancel", (event) => touches.cancel(event.pointerId));
	document.addEventListener("visibilitychange", () => touches.cancelAll());

	addEventListener("keydown", (event) => {
		if (event.target instanceof HTMLInputElement) return;
		if (event.key === " ") event.preventDefault();
		if (!event.repeat) keys.down(event.key);
	});

	Object.assign(canvas.style, { touchAction: "none", userSelect: "none", webkitUserSelect: "none" });
	for (const type of ["contextmenu", "gesturestart", "touchstart"])
		canvas.addEventListener(type, (event) => event.preventDefault(), { passive: false });
}
