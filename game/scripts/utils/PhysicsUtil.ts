/** A group of things that can collide. */
export class GroupItem {
	constructor(
		readonly value: number,
		readonly name: string,
	) {}

	/** The group's bit. */
	get mask(): number {
		return 1 << this.value;
	}
}

export class PhysicsUtil {
	static readonly DEFAULT = new GroupItem(0, "DEFAULT");
	static readonly GAME_OBJECT_SELECT = new GroupItem(1, "GAME_OBJECT_SELECT");
	static readonly GAME_OWNER = new GroupItem(2, "GAME_OWNER");

	/** Nodes have no layers here: what collides with what is said by their bodies. */
	static setNodeLayer(): void {}
}
