import { Component } from "../core/component";

/** A component that shows something. What happens to its settings, the painter hears. */
export abstract class Widget extends Component {
	/** Called when a setting has got another value. */
	protected settingChanged(_key: string): void {
		this.redraw();
	}
}

type WidgetClass<S> = (abstract new () => Widget & S) & {
	/** The settings that a copy of a live node takes along. */
	readonly settings: readonly string[];
};

/**
 * The base of a widget with these settings and their first values. Each becomes a property of the widget
 * that calls `settingChanged` when it is set to something else: `class Lamp extends widget({ on: false }) {}`.
 */
export function widget<S extends object>(first: S): WidgetClass<S> {
	const keys = Object.keys(first) as (keyof S & string)[];
	abstract class WithSettings extends Widget {
		static readonly settings: readonly string[] = keys;
		/** Holds the settings' values. */
		readonly values: S = { ...first };
	}
	for (const key of keys)
		Object.defineProperty(WithSettings.prototype, key, {
			get(this: WithSettings) {
				return this.values[key];
			},
			set(this: WithSettings, value: S[typeof key]) {
				if (value === this.values[key]) return;
				this.values[key] = value;
				this.settingChanged(key);
			},
		});
	return WithSettings as unknown as WidgetClass<S>;
}
