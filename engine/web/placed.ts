import { Container, Mesh, Sprite } from "pixi.js";

/** Something on the screen that is placed by a matrix in its parent's space, y downwards. */
export interface Placed extends Container {
	/** Its own point (u, v) comes to lie at (a·u + c·v + x, b·u + d·v + y). */
	place(a: number, b: number, c: number, d: number, x: number, y: number): void;
}

/** What the classes of PixiJS have in common, for those that extend any of them. */
// biome-ignore lint/suspicious/noExplicitAny: a class that is extended may take anything.
type Class<T> = new (...args: any[]) => T;

/** PixiJS would work the matrix out of a position, an angle and a scale each time; here they mean nothing. */
function placed<C extends Class<Container>>(type: C): Class<Placed> & C {
	return class extends type {
		place(a: number, b: number, c: number, d: number, x: number, y: number): void {
			const now = this.localTransform;
			if (now.a === a && now.b === b && now.c === c && now.d === d && now.tx === x && now.ty === y) return;
			now.a = a;
			now.b = b;
			now.c = c;
			now.d = d;
			now.tx = x;
			now.ty = y;
			this._onUpdate();
		}

		override updateLocalTransform(): void {}
	};
}

/** Holds others. */
export const Group = placed(Container);
export type Group = InstanceType<typeof Group>;
/** Shows a texture. */
export const Quad = placed(Sprite);
export type Quad = InstanceType<typeof Quad>;
/** Shows a geometry of its own. */
export const Shape = placed(Mesh);
