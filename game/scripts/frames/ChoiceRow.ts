import { copyNode, Label, type Node, Sprite } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelBase } from "./LevelBase";

/**
 * A row of picture buttons, from which the player takes one: the node "choose" with the hidden template "sp_btn".
 * Each row shows the next pictures of the level's folder, "props/1" and on, and a choice closes it.
 */
export class ChoiceRow {
	/** The number of the next picture. */
	spIndex = 1;
	/** The buttons of the last row. */
	private buttons: Node[] = [];

	constructor(
		private readonly level: LevelBase,
		private readonly row: Node,
		/** Gets the number of the picture that was taken. */
		private readonly onChoose: (picture: number) => void,
		private readonly folder = "props",
		/** What stands under the pictures, in their order; as a rule nothing does. */
		private readonly names: readonly string[] = [],
	) {}

	/** Opens a row with so many of the next pictures. */
	showChoose(count = 3): void {
		this.close();
		this.buttons = Array.from({ length: count }, () => this.addButton(this.spIndex++));
		this.row.active = true;
	}

	/** Opens the last row once more, as after a revive. */
	showAgain(): void {
		this.spIndex -= this.buttons.length;
		this.showChoose(this.buttons.length);
	}

	/** Closes the row; its pictures are used up. */
	close(): void {
		for (const button of this.buttons) button.destroy();
		this.row.active = false;
	}

	private addButton(picture: number): Node {
		const template = this.row.child("sp_btn");
		if (!template) throw new Error(`the row of ${this.level.node.name} has no "sp_btn"`);
		const button = copyNode(template);
		button.name = `choice${picture}`;
		button.active = true;
		this.row.addChild(button);
		button.on("click", () => this.choose(picture), this);
		const label = button.child("text")?.get(Label);
		if (label) label.text = this.names[picture - 1] ?? "";
		const sprite = button.child("sp")?.get(Sprite);
		GameApp.assetsManager.loadSpriteFrame2(this.level.node.name, `${this.folder}/${picture}`, (found) => {
			if (sprite?.valid) sprite.picture = found ?? null;
		});
		return button;
	}

	private choose(picture: number): void {
		if (this.level.isDecided) return;
		GameApp.eventManager.emit("isStartEvent");
		GameApp.audioManager.playEffect("click");
		this.close();
		this.onChoose(picture);
	}
}
