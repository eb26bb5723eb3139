package com.corvantia.downloads

import android.app.DownloadManager
import android.content.Context
import android.content.Intent
import android.net.Uri
import android.os.Environment
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Android's download manager: saves files to the phone's downloads, with a notification. */
class DownloadsModule : Module() {
  private val manager: DownloadManager
    get() {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      return context.getSystemService(Context.DOWNLOAD_SERVICE) as DownloadManager
    }

  override fun definition() = ModuleDefinition {
    Name("Downloads")

    Function("start") { url: String, name: String ->
      val request = DownloadManager.Request(Uri.parse(url))
        .setTitle(name)
        .setNotificationVisibility(DownloadManager.Request.VISIBILITY_VISIBLE_NOTIFY_COMPLETED)
        .setDestinationInExternalPublicDir(Environment.DIRECTORY_DOWNLOADS, name)
      manager.enqueue(request).toDouble()
    }

    /** The progress of a download; null if the user has cancelled it. */
    Function("look") { id: Double ->
      manager.query(DownloadManager.Query().setFilterById(id.toLong())).use { row ->
        fun read(column: String) = row.getLong(row.getColumnIndexOrThrow(column)).toDouble()
        if (row.moveToFirst()) {
          mapOf(
            "state" to read(DownloadManager.COLUMN_STATUS),
            "received" to read(DownloadManager.COLUMN_BYTES_DOWNLOADED_SO_FAR),
            "total" to read(DownloadManager.COLUMN_TOTAL_SIZE_BYTES)
          )
        } else {
          null
        }
      }
    }

    /** Cancels a download, and removes its notification and the partial file. */
    Function("stop") { id: Double ->
      manager.remove(id.toLong())
    }

    Function("share") { id: Double, mimeType: String ->
      val send = Intent(Intent.ACTION_SEND)
        .setType(mimeType)
        .putExtra(Intent.EXTRA_STREAM, manager.getUriForDownloadedFile(id.toLong()))
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      appContext.throwingActivity.startActivity(Intent.createChooser(send, null))
    }
  }
}
