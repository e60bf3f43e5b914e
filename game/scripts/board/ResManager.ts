/*
 * Lets tiles look up their picture through one shared instance, without a reference to it. Before
 * its start and after its end the lookup gives null.
 */
import { Component, type Picture } from "../../../engine";
import { TileType } from "./cells";

/** Holds the picture of each kind of tile. */
export class ResManager extends Component {
	static instance: ResManager | null = null;

	a: Picture | null = null;
	b: Picture | null = null;
	c: Picture | null = null;
	d: Picture | null = null;

	override start(): void {
		ResManager.instance = this;
	}

	override onDestroy(): void {
		// A newer instance may have taken the place already; it must not be cleared by the old
		// one.
		if (ResManager.instance === this) ResManager.instance = null;
	}

	static getTileSpriteFrame(type: TileType | null): Picture | null {
		const { instance } = ResManager;
		if (!instance) return null;
		const pictures = {
			[TileType.A]: instance.a,
			[TileType.B]: instance.b,
			[TileType.C]: instance.c,
			[TileType.D]: instance.d,
		};
		return type ? pictures[type] : null;
	}
}
