import {
	Component,
	instantiate,
	type Label,
	type Node,
	type NodeSpec,
	type Point,
	type ScrollView,
	type Slider,
} from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { CatalogueEntry, LevelConfig } from "../data/tables";
import { inAddress, memberOf } from "../platform/shared/post";
import { settings } from "../settings";
import { DataBaseJv } from "./DataBaseJv";
import { levelRow } from "./levelRow";

/** How far the list moves in a frame while a level is held at its end. */
const EDGE_STEP = 0.0007;
const EDGE = 100;

/** For developers: puts the levels of the current list into another order, for this run. */
export class LevelOrdering extends Component {
	Item!: NodeSpec;
	/** Holds the rows. */
	content!: Node;
	scroll!: ScrollView;
	slider!: Slider;
	/** The copy of a row that is dragged. */
	dragItem!: Node;
	/** Covers the panel while rows are made; its label tells how far that is. */
	mask!: Node;
	progress!: Label;
	/** Asks before a level is deleted, with its name. */
	mask2!: Node;
	question!: Label;
	/** Asks before the order is reset. */
	clearMask!: Node;
	/** The rows, in the list's order. */
	allItem: levelRow[] = [];
	seletItem: levelRow | null = null;

	override start(): void {
		this.showRows();
	}

	private levels(): LevelConfig[] {
		const data = GameApp.dataManager;
		return data.levelList.length ? data.getLevelConfigByType2(data.levelList) : data.getLevelConfigByType();
	}

	/** After a change: shows the list as it is now, and writes it down. */
	updateItem(): void {
		this.showRows();
		this.keepOrder();
	}

	/** Those rows that there are come at once, the others one by one. */
	private showRows(number?: (level: LevelConfig) => string): void {
		const levels = this.levels();
		for (const row of this.allItem.splice(levels.length)) row.node.destroy();
		this.mask.active = true;
		const show = (i: number) => {
			this.allItem[i] ??= this.createItem();
			this.allItem[i].show(levels[i], i, number?.(levels[i]));
			this.progress.text = `loading.....${Math.floor(((i + 1) / levels.length) * 100)}%`;
		};
		const done = () => {
			this.mask.active = false;
		};
		const known = this.allItem.length;
		for (let i = 0; i < known; i++) show(i);
		GameApp.uiManager?.loadByFrames(this, levels.length - known, (i) => show(known + i), done, 1);
	}

	private createItem(): levelRow {
		const node = instantiate(this.Item);
		this.content.addChild(node);
		const row = node.get(levelRow) as levelRow;
		row.levelOrdering = this;
		return row;
	}

	/** Writes the order down, for developers to read. */
	private async keepOrder(): Promise<void> {
		if (!(await this.clearRecords())) return;
		try {
			await DataBaseJv.addItem({ level: GameApp.dataManager.levelList });
			console.info("添加成功");
		} catch (error) {
			console.info("添加失败", error);
		}
	}

	/** Whether the database is open, and empty. */
	private async clearRecords(): Promise<boolean> {
		try {
			await DataBaseJv.open();
			await DataBaseJv.clearAllItems();
			console.info("所有项已成功清除");
			return true;
		} catch (error) {
			console.info("清除项时出错：", error);
			return false;
		}
	}

	// ---- moving

	/** A row is pressed: its copy lies above it, to be dragged. */
	showDragItem(row: levelRow): void {
		const { dragItem } = this;
		if (!dragItem.parent) return;
		dragItem.get(levelRow)?.copy(row);
		dragItem.position = dragItem.parent.toLocal(row.node.toWorld());
		dragItem.active = true;
	}

	/** Puts a level in the place of another one. */
	moveLevel(moved: LevelConfig, target: LevelConfig): void {
		GameApp.dataManager.setLevelConfigByType(moved, target);
		this.updateItem();
	}

	/** The slider goes along when a finger scrolls the list. */
	override update(): void {
		const { height } = this.scroll.node;
		const hidden = this.content.height - height;
		if (hidden > 0) this.slider.value = Math.max(0, Math.min(1, (this.content.y - height / 2) / hidden));
	}

	/** Shows the part of the list that the slider tells, after moving it by a step; its wiring's text says nothing. */
	moveContent(slider: Slider, _text = "", step = 0): void {
		if (step) slider.value = Math.max(0, Math.min(1, slider.value + step));
		this.scroll.scrollTo(0, 1 - slider.value);
	}

	scrollAtEdge({ y }: Point): void {
		const window = this.scroll.node.ownWorldBox();
		const step = y > window.y + window.height - EDGE ? -EDGE_STEP : y < window.y + EDGE ? EDGE_STEP : 0;
		if (step) this.moveContent(this.slider, "", step);
	}

	// ---- deleting

	confirmDelete(row: levelRow): void {
		this.dragItem.active = false;
		this.seletItem = row;
		const name = `<color=#ff0000>${row.config.levelName}</color>`;
		const lines = [
			"这是一个高危操作",
			"删除后只能重启游戏才能重新获得被删除的关卡",
			"",
			`确定要删除 ${name} 吗？`,
		];
		this.question.text = `<color=#0fffff>${lines.join(`\n${" ".repeat(8)}`)}</color>`;
		this.mask2.active = true;
	}

	delete(): void {
		this.cancel();
		if (!this.seletItem) return;
		GameApp.dataManager.deleatLevelConfigByType(this.seletItem.config);
		this.updateItem();
	}

	override cancel(): void {
		this.mask2.active = false;
	}

	// ---- starting anew

	showClearMask(): void {
		this.clearMask.active = true;
	}

	cancelClearData(): void {
		this.clearMask.active = false;
	}

	/** Takes the list of the statistics service in place of the current one. */
	clearData(): void {
		this.cancelClearData();
		this.clearRecords();
		const { AppId, SceneId, VERSION } = GameApp.appConst;
		const query = inAddress({ appId: AppId, senceId: SceneId, version: VERSION });
		const take = (list: unknown) => {
			const entries = Array.isArray(list) ? list.filter((entry) => memberOf(entry, "levelId")) : [];
			GameApp.dataManager.levelList = entries as CatalogueEntry[];
			if (this.valid && GameApp.dataManager.levelList.length) this.showRows(({ id }) => `id:${id}`);
		};
		if (settings.services.statistics)
			GameApp.httpManager.getJson(
				`${settings.services.statistics}/api/statistics/getLevels${query}`,
				(reply) => take(memberOf(reply, "data")),
				(error) => {
					console.info("err错误:", error);
					take(null);
				},
			);
		else take(null);
	}

	Close(): void {
		this.node.active = false;
		this.dragItem.active = false;
	}
}
