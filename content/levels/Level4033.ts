import { Level4033 } from "../../game/subLevelCode4/Level4033";
import { cheer, type Face, motion, posing, shock, swing } from "../kit/figures";
import { icon } from "../kit/icons";
import { space } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { crate } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { towed } from "../scene/towed";
import { way } from "../scene/way";

export default level(Level4033, () => {
	/** The handrail for whoever cleans the windows has come off. She has it in both hands, and it hangs by a ring above her. */
	const rail = picture(
		"loose handrail",
		290,
		160,
		() =>
			line("M33 36V150M257 36V150", "#b3202e", 17) +
			line("M31 36V150M255 36V150", "#f0464d", 8) +
			line("M145 14L84 34M145 14L206 34", "#c98a16", 9) +
			line("M14 38H276", "#59627a", 22) +
			line("M14 34H276", "#dfe4ec", 9) +
			[33, 257]
				.map((x) => box(x - 17, 25, 34, 26, "#c98a16", 6) + box(x - 9, 32, 18, 12, "#ffd24a", 3))
				.join("") +
			disc(145, 14, 13, "#c98a16") +
			disc(145, 14, 6, "#ffd24a"),
	);
	/** Both hands have the rail; all the rest of her swings below it. */
	const hangs = (face: Face) =>
		motion(2.4, { face }, (share, _, length) => {
			const sway = swing(share, length, 2.4);
			return {
				handL: [112, 221],
				handR: [112, 221],
				head: 5,
				sway: 5 * sway,
				legL: 26 + 12 * sway,
				legR: 46 + 12 * sway,
				clings: true,
			};
		});
	/** The captain stands in the open hatch; its lid has swung back. */
	const saucer = picture(
		"open saucer",
		460,
		300,
		() =>
			shape("M120 128Q70 40 150 8Q236 -10 262 62Q240 128 190 140z", "#7fd0f2") +
			shape("M134 104Q104 50 156 26Q122 62 152 116z", "#d8f4ff") +
			shape("M140 214H320L372 300H88z", "#ffe27a") +
			oval(230, 172, 226, 56, "#7d879a") +
			oval(230, 154, 224, 52, "#c3cad6") +
			oval(230, 134, 118, 30, "#8d97a8") +
			oval(230, 132, 104, 24, "#2c3346"),
	);
	/** What of it lies before him. */
	const hatch = picture(
		"front of the hatch",
		460,
		300,
		() =>
			shape(
				"M126 132Q140 156 230 156T334 132L348 134Q440 142 454 160Q420 226 230 228T6 160Q20 142 112 134z",
				"#c3cad6",
			) +
			shape("M6 160Q40 206 230 208T454 160Q430 228 230 230T6 160z", "#8d97a8") +
			line("M120 134Q136 162 230 162T340 134", "#eef2f7", 9) +
			[62, 142, 230, 318, 398].map((x, i) => disc(x, [172, 186, 190, 186, 172][i], 14, "#ffdf5a")).join(""),
	);
	/** On the line, which is a planet's ring. */
	const pegged = picture(
		"shorts with pegs",
		110,
		110,
		() =>
			hang(icon("shorts", 104), 55, 58) +
			line("M26 4V28M84 4V28", "#a8683a", 9) +
			line("M24 5V26M82 5V26", "#f0c98a", 4),
	);

	return {
		row: {
			configId: 4033,
			levelName: "挂在卫星上",
			title: "她挂在卫星上下不来！\n把东西接成绳子，放她回飞船",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-40, 320], width: 600 },
		...itemScene(Level4033, {
			place: space({ only: ["planet"] }),
			things: (acts) => {
				const astronaut = person(
					"nv",
					"woman-astronaut",
					{ clothes: "spacesuit", top: "orange", shadow: false },
					{
						...acts("nv"),
						idle: hangs("scared"),
						later: hangs("friendly"),
						eased: hangs("happy"),
						"4033_14": cheer(),
					},
					{ balloon: { holds: icon("balloon", 200) } },
				)
					.at(-208, -65)
					.scaled(1)
					.holding(thing("rail", rail).at(19, 394));
				return [
					towed("随叫随飘", 130, 700, "rocket"),
					nearer(thing("", icon("satellite", 236)).at(-195, 456), 1.35, 350),
					thing("", saucer).at(146, -262),
					person(
						"nan",
						"man-astronaut",
						{ clothes: "spacesuit", top: "white" },
						{
							idle: posing(
								{ handL: [138, 236], handR: [112, 84], lean: 10, head: 8 },
								{ watches: "up left", face: "alarmed" },
							),
							"4033_14": cheer(),
						},
						{ si_wa: { holds: icon("socks", 130) } },
					)
						.at(192, -316)
						.scaled(0.86),
					thing("", hatch).at(146, -262),
					twoLooks(
						"xiangzi",
						crate({ width: 150, height: 130, style: "wood" }),
						crate({ width: 150, height: 130, style: "wood", open: true }),
					).at(-230, -320),
					way(10, [-189, 402], [10, -31], { size: 78, by: "knots", aside: 24 }),
					astronaut,
					// They close on the rail.
					group("fingers", fingersOver(astronaut)),
				];
			},
			tray: { columns: 7, cell: 92 },
			speaker: "nv",
			onto: "nv",
			items: {
				antenna: {
					look: "satellite-antenna",
					hint: "像口锅，专门接信号",
					says: "天线！……电视没信号了，别怪我。",
				},
				sheng_zi_1: { look: "knot", hint: "总算有根真绳子", says: "真的绳子？怎么只有半米！" },
				ku_cha: {
					look: pegged,
					at: [62, 292],
					hint: "太空里也要晾衣服，晾在土星环上",
					says: "队长，这条是你的吧？……晾到土星上去了。",
				},
				chains: {
					look: "chains",
					at: [62, 292],
					hint: "短裤晾在什么上面？收了看看",
					says: "这么粗的链子？谁怕飞船丢了？",
				},
				spaghetti: { look: "spaghetti", hint: "晚饭，很长", says: "面条接好了。我只咬了一口。" },
				si_wa: {
					look: "socks",
					hint: "队长手里提着，穿了三个月的",
					says: "队长的袜子……隔着头盔都闻到了。",
				},
				paperRoll: {
					look: "roll-of-paper",
					hint: "越拉越长，洗手间拿的",
					says: "一整卷！大家这几天忍一忍。",
				},
				telescope: { look: "telescope", hint: "能变长的筒", says: "望远镜拉开！……看见我家阳台了。" },
				baguetteBread: { look: "baguette-bread", hint: "硬得像棍子", says: "法棍，太空里唯一比铁硬的东西。" },
				scarf: {
					look: "scarf",
					at: [-230, -315],
					hint: "月亮上有个箱子，盖子往上掀",
					says: "妈妈硬塞的围巾！她说太空风大。",
				},
				balloon: { look: "balloon", plays: shock, says: "抓住气球往上……等等，我要往下！" },
				xiangzi: { by: "up" },
			},
			voices: { nv: "woman", nan: "man" },
			lines: {
				17: ["nv", "气球？我要的是往下！"],
				1: ["nan", "她出去擦窗户，被卫星勾住了！"],
				12: ["nan", "她往土星那边去了……带伞了吗？"],
				14: ["nv", "回来了！吓死我了！"],
				16: ["nan", "别给我，接到她的绳子上！"],
				15: ["nan", "窗户擦完了吗？……外面那层？"],
			},
		}),
	};
});
