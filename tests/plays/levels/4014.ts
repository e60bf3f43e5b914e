import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("gui_zi", "men_kou", "chuang");
	await play.untilOpen();
	await play.drag("chan_zi", "ye_ye");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("chan_zi", "nai_nai");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("wa12", "ji");
	await play.untilOpen();
	await play.drag("li_hun_zheng", "ba_ba");
	await play.wait(1);
	await play.untilOpen();
	// He has his hands full now.
	await play.drag("wa9", "ba_ba", { x: 0.5, y: 0.5 });
	await play.untilOpen();
	await play.drag("wa9", "dai_shu");
	await play.untilOpen();
	await play.drag("wa8", "gou");
	await play.untilOpen();
	await play.drag("wa7", "dai_yu");
	await play.untilOpen();
	await play.drag("wa6", "men");
	await play.untilOpen();
	await play.drag("wa5", "nai_nai");
	await play.untilOpen();
	await play.drag("wa4", "ye_ye");
	await play.untilOpen();
	await play.drag("wa3", "niao");
	await play.untilOpen();
	// He has to be washed first.
	await play.drag("wa2", "ma_ma");
	await play.untilOpen();
	await play.drag("pen", "ma_ma");
	await play.wait(1);
	await play.untilOpen();
	// The water is hers.
	await play.drag("wa2", "at ma_ma");
	await play.untilOpen();
	await play.drag("wa1", "dong");
}
