import { AssetsManager } from "../managers/AssetsManager";
import { DataManager } from "../managers/DataManager";
import { EventManager } from "../managers/EventManager";
import { HttpManager } from "../managers/HttpManager";
import { PoolManager } from "../managers/PoolManager";
import { SoundManager } from "../managers/SoundManager";
import { StorageManager } from "../managers/StorageManager";
import type { UIManager } from "../screens/UIManager";
import { AppConst } from "./AppConst";

/**
 * The one place through which screens, levels and toolkit reach the game's services.
 * The managers get what they need from here and never import this file.
 */
export class GameApp {
	static readonly appConst = new AppConst();
	static readonly eventManager = new EventManager();
	static readonly httpManager = new HttpManager();
	static readonly storage = new StorageManager();
	static readonly assetsManager = new AssetsManager((text) => GameApp.uiManager?.showToast(text));
	static readonly dataManager = new DataManager(GameApp.storage, GameApp.appConst, GameApp.assetsManager);
	static readonly audioManager = new SoundManager(GameApp.assetsManager, GameApp.dataManager);
	static readonly pool = new PoolManager(GameApp.assetsManager);
	/** Set by the screen manager when the main scene is up. */
	static uiManager: UIManager | null = null;
}
