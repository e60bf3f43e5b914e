import { engine } from "../core/engine";

/** Brings pressed keys to the scene: it hears "keydown" with the key's name, such as " " for the space bar. */
class Keys {
	private queue: string[] = [];

	/** A key was pressed. The scene hears it in the next frame. */
	down(name: string): void {
		this.queue.push(name);
	}

	/** Hands over what has arrived since the last frame. */
	dispatch(): void {
		if (this.queue.length === 0) return;
		const names = this.queue;
		this.queue = [];
		for (const name of names) engine.scene.emit("keydown", name);
	}
}

export const keys = new Keys();
engine.during("input", () => keys.dispatch());
