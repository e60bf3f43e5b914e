import {
	Component,
	type Point,
	type Running,
	type Sprite,
	stopTweens,
	type TouchEvent,
	tween,
} from "../../../engine";
import { GameApp } from "../app/GameApp";
import { Coord, type Coordinate, TileEvent, type TileType } from "./cells";
import { PoolsManager } from "./PoolsManager";
import { ResManager } from "./ResManager";

/** How much larger the selected one is. */
const SELECTED = 1.18;

/** A tile of the board: its kind, its cell, its picture. It reports touches and leaves the rest to the board. */
export class Tile extends Component {
	sprite: Sprite | null = null;
	private _type: TileType | null = null;
	private _coord: Coordinate | null = null;
	private motion: Running | null = null;

	get type(): TileType | null {
		return this._type;
	}

	get coord(): Coordinate {
		this._coord ??= Coord();
		return this._coord;
	}

	override start(): void {
		this.bindTouchEvents();
	}

	override onDestroy(): void {
		this.unbindTouchEvents();
	}

	/** Called by the pool when it takes the tile in. */
	unuse(): void {
		this.unbindTouchEvents();
	}

	/** Called by the pool when it hands the tile out again. */
	reuse(): void {
		this.bindTouchEvents();
	}

	bindTouchEvents(): void {
		this.unbindTouchEvents();
		this.node.on("touchstart", this.onTouchStart, this);
		this.node.on("touchend", this.onTouchEnd, this);
		this.node.on("touchcancel", this.onTouchCancel, this);
	}

	unbindTouchEvents(): void {
		for (const type of ["touchstart", "touchend", "touchcancel"]) this.node.off(type, undefined, this);
	}

	onTouchStart(event: TouchEvent): void {
		GameApp.eventManager.emit(TileEvent.TouchStart, this.coord.copy(), event.location);
	}

	onTouchEnd(): void {
		GameApp.eventManager.emit(TileEvent.TouchEnd);
	}

	onTouchCancel(event: TouchEvent): void {
		GameApp.eventManager.emit(TileEvent.TouchCancel, this.coord.copy(), event.location);
	}

	/** Makes the tile as good as new. */
	init(): void {
		this._type = null;
		if (this.sprite) this.sprite.picture = null;
		this.node.scale = 0;
		this.showSelected(false);
	}

	/** Stands out among its neighbours, or no longer; what lies on it doesn't feel that. */
	showSelected(isSelected: boolean): void {
		this.node.zIndex = isSelected ? 1 : 0;
		if (this.sprite) this.sprite.node.scale = isSelected ? SELECTED : 1;
	}

	setType(type: TileType): void {
		this._type = type;
		this.updateDisplay();
	}

	updateDisplay(): void {
		if (this.sprite) this.sprite.picture = ResManager.getTileSpriteFrame(this._type);
	}

	setCoord(x: number | Coordinate, y = 0): void {
		this.coord.set(x, y);
	}

	/** Moves from place to place, each with the seconds to get there. A way that it is still on ends here. */
	travel(...way: readonly (readonly [seconds: number, place: Point])[]): void {
		this.motion?.stop();
		const motion = tween(this.node);
		for (const [seconds, place] of way) motion.to(seconds, { ...place });
		this.motion = motion.start();
	}

	appear(): void {
		tween(this.node).to(0.075, { scale: 1.1 }).to(0.025, { scale: 1 }).start();
	}

	/** Shrinks away and goes back to the pool. */
	disappear(): void {
		this.unbindTouchEvents();
		stopTweens(this.node);
		tween(this.node)
			.to(0.1, { scale: 0 })
			.call(() => PoolsManager.put(this.node))
			.start();
	}
}
